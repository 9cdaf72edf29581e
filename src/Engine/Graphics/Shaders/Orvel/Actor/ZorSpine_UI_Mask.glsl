#include "Orvel/Actor/ZorSpine"
