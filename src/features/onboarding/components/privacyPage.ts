import {settings} from '#/platform/settings';

export const PRIVACY_PAGE = `${settings.websiteAddress}/legal/privacy`;
