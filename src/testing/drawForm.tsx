/*
 * Renders form fields inside the providers they need and hands back the view together with the
 * store behind it. A test acts on the view and then reads what the form holds through the store.
 */
import { render } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { forms } from '@/legacy/constants/forms';
import { Form } from '@/legacy/forms/Form';
import { getFormValues } from '@/legacy/forms/formSelectors';
import { IntlProvider } from '@/legacy/i18n/IntlProvider';
import { createStore } from '@/legacy/model/createStore';
import { COUNTRY_SET } from '@/legacy/model/slices/config';
import { StoreProvider } from '@/legacy/model/storeBindings';
import { MemoryRouter } from '@/services/router/router';

export const TEST_FORM = forms.MERCHANT_SIGNUP;

/** Draws fields, for tests, in a form with the Italian texts. */
export const drawForm = async (children: ReactNode, options: Partial<ComponentProps<typeof Form>> = {}) => {
  const store = createStore({ appName: 'Test' });
  // Goes before rendering, so that the first drawing already has the country.
  store.dispatch({ payload: { country: 'IT' }, type: COUNTRY_SET });
  const view = await render(
    <StoreProvider store={store}>
      <IntlProvider>
        <MemoryRouter>
          <Form {...options} form={TEST_FORM}>
            {children}
          </Form>
        </MemoryRouter>
      </IntlProvider>
    </StoreProvider>,
  );
  // The values are read anew at each call, under the same form name that the options above cannot
  // replace.
  return { ...view, store, values: () => getFormValues(store.getState(), TEST_FORM).toJS() };
};
