import { Hono } from 'hono';
import type { Area } from '../../http/Area.ts';
import { readBody } from '../../http/readBody.ts';
import { isEmailAddress, record, text } from '../../http/readers.ts';
import { isLandline, typeOfPhone } from '../../state/merchantPhones.ts';

/** What forms ask while somebody types. The app takes any status but 200 for a failing network. */
export const validation: Area = new Hono();

const path = '/api/v1/validate';

const verdict = (isGood: boolean) => ({ status: isGood ? 'ok' : 'invalid' });

validation.post(`${path}/email-address`, async (call) => {
  const { emailAddress } = await readBody(call, record({ emailAddress: text }));
  return call.json(verdict(isEmailAddress(emailAddress) && !emailAddress.endsWith('@invalid.example')));
});

validation.post(`${path}/phone-number`, async (call) => {
  const { phoneNumber } = await readBody(call, record({ phoneNumber: text }));
  const number = phoneNumber.replace(/\s/g, '');
  const type = typeOfPhone(number);
  return call.json({
    ...verdict(/^\+?\d{6,15}$/.test(number) && !number.endsWith('000')),
    type: isLandline({ type }) ? 'FIXED_LINE' : type,
  });
});

/** Only the first letter counts, so that nobody needs a real one for trying. */
const isGoodCode = (code: string) => /^[^xX\s]/.test(code);

validation.post(`${path}/tax-code`, async (call) => {
  const { taxCode } = await readBody(call, record({ taxCode: text }));
  return call.json(verdict(isGoodCode(taxCode)));
});

validation.post(`${path}/vat-code`, async (call) => {
  const { vatCode } = await readBody(call, record({ vatCode: text }));
  return call.json(verdict(isGoodCode(vatCode)));
});
