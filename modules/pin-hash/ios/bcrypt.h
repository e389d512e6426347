#pragma once

#include <stdbool.h>

/** Whether a bcrypt hash of the form "$2a$10$..." is the text's. What isn't a hash is nobody's. */
bool bcryptMatches(const char *text, const char *hash);
