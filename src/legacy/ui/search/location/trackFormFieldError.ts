import { createSelfDescribingEventTracker } from '../../../tracking/createSelfDescribingEventTracker';

type FieldError = { error: string; field: string; value: string };

/** Someone left a field with a mistake in it. */
export const trackFormFieldError = createSelfDescribingEventTracker({
  mapData: ({ params }: { params: FieldError }) => params,
  schema: { name: 'form_field_error', version: '1-0-0' },
});
