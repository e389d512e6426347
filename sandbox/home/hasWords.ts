import type {Product} from '../../src/api/types/home';
import {translateToEnglish} from '../english';
import {foldAccents} from '../foldAccents';

/** Whether a product's texts, in Spanish or English, contain every word of a search. */
export function hasWords({title, subtitle}: Product, search: string): boolean {
  const texts = [title, subtitle ?? ''];
  const text = foldAccents([...texts, ...texts.map(translateToEnglish)].join(' '));
  return foldAccents(search)
    .split(/\s+/)
    .every(word => text.includes(word));
}
