import { useLocation } from '@/services/router/router';
import type { EmailFields } from '../forms/accountRequests';

/** Where the page before has sent an e-mail; nothing when this one was opened by its path. */
export const useMailedAddress = (): string | undefined => useLocation<EmailFields | undefined>().state?.email;
