import {picksOneByOne} from '#/platform/contacts';

/**
 * The texts of the page that requests access to the contacts. On some devices, the user picks the contacts
 * one by one.
 */
export const accessTexts = picksOneByOne
  ? ({
      description: 'contact_pick_description',
      accept: 'contact_pick',
      decline: 'contact_pick_later',
    } as const)
  : ({
      description: 'contact_permission_description',
      accept: 'contact_permission_cta',
      decline: 'contact_permission_denied',
    } as const);
