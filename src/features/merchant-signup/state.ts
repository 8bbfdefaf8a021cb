import { Map as ImmutableMap, List } from 'immutable';

const initialState = ImmutableMap({
  actions: List<string>(),
  form: ImmutableMap({
    activityName: '',
    email: '',
    firstName: '',
    lastName: '',
    marketingConsent: false,
    password: '',
    phoneNumber: '',
    privacyPolicy: false,
    services: List<unknown>(),
  }),
  merchants: null as List<unknown> | null,
  phone: null as ImmutableMap<string, unknown> | null,
  self: null as ImmutableMap<string, unknown> | null,
});

/** The package's part of the store. Keeps its first value until the package is built. */
export const domainAppReducer = (state = initialState) => state;
