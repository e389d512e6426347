#pragma once

#include <stdbool.h>

/** Whether the text matches a bcrypt hash of the form "$2a$10$...". False for invalid hashes. */
bool bcryptMatches(const char *text, const char *hash);
