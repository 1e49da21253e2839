export type ContactRouteParams = {
  'contact-overview': undefined;
  'contact-kestrian': { title?: string };
  /** The screen in the home stack. The contact tab has the same route name. */
  contact: { title?: string };
  'contact-detail': { contactId: string };
  'contact-form': undefined;
  'contact-sharing': Partial<Record<string, string>>;
};
