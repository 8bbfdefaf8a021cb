/** The text that the change event of a text input brings. */
export const getFormInputValue = ({ nativeEvent }: { nativeEvent: { text: string } }): string => nativeEvent.text;
