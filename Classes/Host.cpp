/*
 * Makes `host` point to a do-nothing Host from the start.
 */
#include "Host.h"

Host::~Host() = default;

namespace {
Host noHost;
}

Host* host = &noHost;
