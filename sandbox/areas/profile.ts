import type {ProfileInfo} from '../../src/api/types/profile';
import {get} from '../operation';
import {nameOf} from '../people';

export const operations = [
  get(
    'profile',
    ({person}): ProfileInfo => ({
      displayName: nameOf(person),
      email: person.email,
      emailVerified: !person.isNew,
      phoneNumber: person.phone,
    }),
  ),
];
