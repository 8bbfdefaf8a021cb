import type { ReactNode } from 'react';
import { Radio } from '../forms/options/Radio';
import { Column, Row } from '../layout/boxes';
import { Divider } from '../layout/Divider';

export type ChoiceRowProps = { children: ReactNode; disabled?: boolean; value: string };

/** One of the stored things to choose from. The field `name` holds the id of the chosen one. */
export const ChoiceRow = ({ children, disabled, name, value }: ChoiceRowProps & { name: string }) => (
  <>
    <Divider />
    <Column grow={0} shrink={0} style={{ paddingHorizontal: 16, paddingVertical: 8 }}>
      <Radio disabled={disabled} name={name} translation={value}>
        <Row align="center" disabled={disabled} style={{ paddingHorizontal: 16 }}>
          {children}
        </Row>
      </Radio>
    </Column>
  </>
);
