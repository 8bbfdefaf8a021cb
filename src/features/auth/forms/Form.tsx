import type { ReactNode } from 'react';
import { type FieldValues, FormProvider, type UseFormReturn } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { View } from '@/design/ui-toolkit/View';

type Props<Fields extends FieldValues> = { children: ReactNode; form: UseFormReturn<Fields> };

/** Holds the fields of a page and lets them find their form. Sending it is the page's part. */
export const Form = <Fields extends FieldValues>({ children, form }: Props<Fields>) => (
  <FormProvider {...form}>
    <View style={styles.form}>{children}</View>
  </FormProvider>
);

const styles = StyleSheet.create({ form: { flexGrow: 1, flexShrink: 1 } });
