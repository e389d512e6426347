import {picksOneByOne} from '#/platform/contacts';

/** What asks for the contacts: for access to all, or for the one that is picked. */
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
