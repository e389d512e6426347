import type {Product} from '../../src/api/types/home';
import {inEnglish} from '../english';
import {foldAccents} from '../foldAccents';

/** Whether every word of a search is in what a product says, in Spanish or in English. */
export function hasWords({title, subtitle}: Product, search: string): boolean {
  const texts = [title, subtitle ?? ''];
  const text = foldAccents([...texts, ...texts.map(inEnglish)].join(' '));
  return foldAccents(search)
    .split(/\s+/)
    .every(word => text.includes(word));
}
