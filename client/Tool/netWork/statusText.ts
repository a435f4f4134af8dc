import { ErrorCodeConfig } from 'client/Script/data/ErrorCodeConfig';
import { i18nMgr } from '../i18n/i18nMgr';

/** What the player reads about a status of the servers. */
export const statusText = (status: number): string => i18nMgr.t(ErrorCodeConfig[status]) || String(status);
