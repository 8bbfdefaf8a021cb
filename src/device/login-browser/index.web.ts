import { hearWindow } from '../browser/hearWindow';
import type { LoginBrowser, LoginBrowserOutcome } from './types';

const features = 'popup,width=480,height=720';

/**
 * A pop-up can't follow a redirect to the app's own scheme, so the last page posts the redirect address here. Only the
 * authorization server may do so: whoever else posts a code would log the user into an account of their choice.
 */
export const loginBrowser: LoginBrowser = {
  isAvailable: async () => true,
  open: (url, redirectUri) =>
    new Promise<LoginBrowserOutcome>((resolve, reject) => {
      const popup = window.open(url, 'login', features);
      if (!popup) {
        reject(new Error('The browser has blocked the login window.'));
        return;
      }
      const end = (outcome: LoginBrowserOutcome) => {
        clearInterval(watch);
        stopHearing();
        popup.close();
        resolve(outcome);
      };
      const { origin } = new URL(url);
      const stopHearing = hearWindow(
        () => popup,
        (text, sender) => {
          if (sender === origin && text.startsWith(redirectUri)) end({ type: 'success', url: text });
        },
      );
      let wasClosed = false;
      const watch = setInterval(() => {
        // A page that posts its message and closes itself at once may be seen closed before the message arrives.
        if (wasClosed) end({ type: 'closed' });
        wasClosed = popup.closed;
      }, 300);
    }),
};
