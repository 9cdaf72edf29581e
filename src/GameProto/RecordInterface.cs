[assembly: RecordInterface(typeof(ProtoBaseStruct))]
