/*
 * Lays out one billing address as a name, then the lines that have a text, then the VAT code with
 * its translated prefix.
 */
import type { BillingAddresses } from '../../model/entities/billingAddresses/billingAddressesReducer';
import { Space } from '../forms/Space';
import { Column } from '../layout/boxes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { Translation } from '../typography/Translation';
import { Body, Lead } from '../typography/texts';

/**
 * `first` may find nothing in an empty collection; `NonNullable` leaves that check to whoever
 * draws the address.
 */
type Props = { billingAddress: NonNullable<ReturnType<BillingAddresses['first']>> };

/** An address as it stands on invoices. */
export const BillingAddress = DisplayNameHoC('Templates.BillingAddress')(({ billingAddress: address }: Props) => {
  const street = [address.get('streetAddress'), address.get('streetNumber')].join(' ');
  const town = [address.get('zipCode'), address.get('city')].join(', ');
  // Kept apart from the other lines because it needs a prefix: in Italian, `0123` reads `P.IVA
  // 0123`.
  const vatCode = address.get('vatCode');
  return (
    <Column>
      <Lead style={{ paddingBottom: 8 }}>{address.get('name')}</Lead>
      {[street, town, address.get('country'), address.get('taxCode')].map(
        (line) => line && <Body key={line}>{line}</Body>,
      )}
      {vatCode && (
        <Body>
          <Translation id="global.generic.vat" />
          <Space />
          {vatCode}
        </Body>
      )}
    </Column>
  );
});
