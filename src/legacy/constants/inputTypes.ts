export const inputTypes = {
  EMAIL: 'email',
  FILE: 'file',
  HIDDEN: 'hidden',
  NUMBER: 'number',
  PASSWORD: 'password',
  RANGE: 'range',
  TEL: 'tel',
  TEXT: 'text',
  URL: 'url',
} as const;

export type InputType = (typeof inputTypes)[keyof typeof inputTypes];

type NativeInputProps = {
  autoCapitalize: 'none' | 'sentences';
  keyboardType: 'default' | 'email-address' | 'numeric' | 'phone-pad';
  secureTextEntry: boolean;
};

const props = (
  keyboardType: NativeInputProps['keyboardType'],
  autoCapitalize: NativeInputProps['autoCapitalize'],
): NativeInputProps => ({ autoCapitalize, keyboardType, secureTextEntry: false });

/** What a kind of input asks of the phone's text input. Kinds without an entry ask for nothing. */
export const nativeInputProps: { readonly [type in InputType]?: NativeInputProps } = {
  email: props('email-address', 'none'),
  hidden: props('default', 'none'),
  number: props('numeric', 'sentences'),
  password: { ...props('default', 'sentences'), secureTextEntry: true },
  tel: props('phone-pad', 'sentences'),
  text: props('default', 'sentences'),
  url: props('default', 'none'),
};

export const optionTypes = { CHECKBOX: 'checkbox', RADIO: 'radio', SWITCH: 'switch' } as const;

export type OptionType = (typeof optionTypes)[keyof typeof optionTypes];

/** What the keyboard may show in place of its return key. */
export const returnKeyTypes = { DONE: 'done', GO: 'go', NEXT: 'next', SEARCH: 'search', SEND: 'send' } as const;

export type ReturnKeyType = (typeof returnKeyTypes)[keyof typeof returnKeyTypes];
