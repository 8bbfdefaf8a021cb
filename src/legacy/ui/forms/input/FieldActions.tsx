import type { ReactNode } from 'react';
import { CheckIcon } from '../../../svg/icons';
import { Row } from '../../layout/boxes';
import { WaveLoader } from '../../loaders/WaveLoader';
import { colors } from '../../theme/colors';

type Slot = { shouldAsyncValidateInput?: boolean; showAction: boolean };

/** Room at the right end of a field, for what it shows or offers there. */
export const FieldActions = ({
  children,
  shouldAsyncValidateInput = false,
  showAction,
}: Slot & { children: ReactNode }) =>
  (shouldAsyncValidateInput || showAction) && (
    <Row align="center" grow={0} justify="center" shrink={0} style={{ height: 30, width: 40 }}>
      {children}
    </Row>
  );

/** Shows that the server is being asked. */
export const FieldAsyncValidateLoader = ({ asyncValidating }: { asyncValidating: boolean }) =>
  asyncValidating && <WaveLoader size="SMALL" />;

type Outcome = { asyncValidating: boolean; hasError: boolean; hasValue: boolean; shouldAsyncValidateInput: boolean };

/** Shows that the server has nothing to complain of. */
export const FieldAsyncValidateSuccessIcon = ({
  asyncValidating,
  hasError,
  hasValue,
  shouldAsyncValidateInput,
}: Outcome) =>
  shouldAsyncValidateInput &&
  !asyncValidating &&
  !hasError &&
  hasValue && <CheckIcon fill={colors.lightBlue900} size={16} />;

/** The `Right` of fields that the server judges. */
export const FieldAsyncValidateActions = ({ showAction, ...outcome }: Outcome & Slot) => (
  <FieldActions shouldAsyncValidateInput={outcome.shouldAsyncValidateInput} showAction={showAction}>
    <FieldAsyncValidateLoader asyncValidating={outcome.asyncValidating} />
    <FieldAsyncValidateSuccessIcon {...outcome} />
  </FieldActions>
);
