/*
 * Fills a SheetStub, given the hash "#/requested", with two exact routes that each show one word.
 */
import { Text } from '@/design/ui-toolkit/Text';
import { Route } from '@/services/router/router';
import { SheetStub } from '../../look/classic/SheetStub';

export const ForgotPasswordSheetStub = () => (
  <SheetStub hash="#/requested">
    <Route exact path="/">
      <Text>Root</Text>
    </Route>
    <Route exact path="/requested">
      <Text>Requested</Text>
    </Route>
  </SheetStub>
);
