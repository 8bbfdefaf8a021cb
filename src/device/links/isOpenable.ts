/** Addresses come from servers and from other users, and the system would also run scripts or start other apps. */
export const isOpenable = (url: string) => /^(https?|tel|mailto|whatsapp|market|itms-apps):/i.test(url);
