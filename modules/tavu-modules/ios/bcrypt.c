// The hash function bcrypt, as described in Provos and Mazières, "A Future-Adaptable Password Scheme". It
// encrypts a fixed text with the cipher Blowfish, whose tables are derived from the password and its salt.

#include "bcrypt.h"

#include <stdint.h>
#include <stdlib.h>
#include <string.h>

#include "piDigits.h"

enum {
  KEY_WORDS = 18,
  TABLE_WORDS = 256,
  STATE_WORDS = KEY_WORDS + 4 * TABLE_WORDS,
  SALT_BYTES = 16,
  DIGEST_BYTES = 23,
  SALT_OFFSET = 7,
  DIGEST_OFFSET = 29,
  HASH_LENGTH = 60,
};

static const char ALPHABET[] = "./ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

static uint32_t substitute(const uint32_t *state, uint32_t word) {
  const uint32_t *tables = state + KEY_WORDS;
  uint32_t first = tables[word >> 24];
  uint32_t second = tables[TABLE_WORDS + (word >> 16 & 0xff)];
  uint32_t third = tables[2 * TABLE_WORDS + (word >> 8 & 0xff)];
  uint32_t fourth = tables[3 * TABLE_WORDS + (word & 0xff)];
  return ((first + second) ^ third) + fourth;
}

static void encrypt(const uint32_t *state, uint32_t block[2]) {
  uint32_t left = block[0];
  uint32_t right = block[1];
  for (int round = 0; round < 16; round += 2) {
    left ^= state[round];
    right ^= substitute(state, left);
    right ^= state[round + 1];
    left ^= substitute(state, right);
  }
  block[0] = right ^ state[17];
  block[1] = left ^ state[16];
}

/** Mixes the key into the state, then replaces the state with its own encrypted output. */
static void expand(uint32_t *state, const uint32_t key[KEY_WORDS], const uint32_t salt[4]) {
  for (int i = 0; i < KEY_WORDS; i++) {
    state[i] ^= key[i];
  }
  uint32_t block[2] = {0, 0};
  for (int i = 0; i < STATE_WORDS; i += 2) {
    block[0] ^= salt[i % 4];
    block[1] ^= salt[i % 4 + 1];
    encrypt(state, block);
    state[i] = block[0];
    state[i + 1] = block[1];
  }
}

/** Fills the words with the bytes, repeating them as often as necessary. */
static void repeat(const uint8_t *bytes, size_t length, uint32_t *words, int count) {
  size_t position = 0;
  for (int i = 0; i < count; i++) {
    words[i] = 0;
    for (int j = 0; j < 4; j++) {
      words[i] = words[i] << 8 | bytes[position++ % length];
    }
  }
}

static bool decode(const char *text, uint8_t *bytes, int count) {
  uint32_t bits = 0;
  int bitCount = 0;
  for (int i = 0; i < count; text++) {
    const char *letter = *text ? strchr(ALPHABET, *text) : NULL;
    if (!letter) {
      return false;
    }
    bits = bits << 6 | (uint32_t)(letter - ALPHABET);
    bitCount += 6;
    if (bitCount >= 8) {
      bitCount -= 8;
      bytes[i++] = (uint8_t)(bits >> bitCount);
    }
  }
  return true;
}

static void computeDigest(const char *text, const uint8_t *saltBytes, int cost, uint8_t *digest) {
  static const uint32_t NO_SALT[4] = {0};
  uint32_t key[KEY_WORDS];
  uint32_t saltAsKey[KEY_WORDS];
  uint32_t state[STATE_WORDS];
  // The terminating zero is part of the key.
  repeat((const uint8_t *)text, strlen(text) + 1, key, KEY_WORDS);
  repeat(saltBytes, SALT_BYTES, saltAsKey, KEY_WORDS);
  memcpy(state, PI_DIGITS, sizeof state);

  expand(state, key, saltAsKey);
  for (uint32_t round = 0; round < UINT32_C(1) << cost; round++) {
    expand(state, key, NO_SALT);
    expand(state, saltAsKey, NO_SALT);
  }

  uint32_t words[6];
  repeat((const uint8_t *)"OrpheanBeholderScryDoubt", 24, words, 6);
  for (int i = 0; i < 6; i += 2) {
    for (int time = 0; time < 64; time++) {
      encrypt(state, words + i);
    }
  }
  for (int i = 0; i < DIGEST_BYTES; i++) {
    digest[i] = (uint8_t)(words[i / 4] >> (24 - i % 4 * 8));
  }
}

bool bcryptMatches(const char *text, const char *hash) {
  uint8_t salt[SALT_BYTES];
  uint8_t expected[DIGEST_BYTES];
  uint8_t digest[DIGEST_BYTES];
  if (strlen(hash) != HASH_LENGTH || strncmp(hash, "$2a$", 4) != 0 ||
      !decode(hash + SALT_OFFSET, salt, SALT_BYTES) ||
      !decode(hash + DIGEST_OFFSET, expected, DIGEST_BYTES)) {
    return false;
  }
  int cost = atoi(hash + 4);
  if (cost < 4 || cost > 31) {
    return false;
  }
  computeDigest(text, salt, cost, digest);
  return memcmp(digest, expected, DIGEST_BYTES) == 0;
}
