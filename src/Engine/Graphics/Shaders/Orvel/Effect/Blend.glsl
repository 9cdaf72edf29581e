#include "Sprite"
