import { AuthorizationComponent } from './AuthorizationComponent';
import { AutologinComponent } from './AutologinComponent';
import { ForgotPasswordComponent as ClassicForgotPassword } from './classic/ForgotPasswordComponent';
import { ForgotPasswordRequestedComponent as ClassicForgotPasswordRequested } from './classic/ForgotPasswordRequestedComponent';
import { MagicLinkComponent as ClassicMagicLink } from './classic/MagicLinkComponent';
import { MagicLinkRequestedComponent as ClassicMagicLinkRequested } from './classic/MagicLinkRequestedComponent';
import { ResetPasswordComponent as ClassicResetPassword } from './classic/ResetPasswordComponent';
import { ForgotPasswordComponent } from './rebranded/ForgotPasswordComponent';
import { ForgotPasswordRequestedComponent } from './rebranded/ForgotPasswordRequestedComponent';
import { MagicLinkComponent } from './rebranded/MagicLinkComponent';
import { MagicLinkRequestedComponent } from './rebranded/MagicLinkRequestedComponent';
import { ResetPasswordComponent } from './rebranded/ResetPasswordComponent';

/** The pages beside the one for logging in. */
export const accountPages = {
  authorization: AuthorizationComponent,
  autologin: AutologinComponent,
  classic: {
    forgotPassword: ClassicForgotPassword,
    forgotPasswordRequested: ClassicForgotPasswordRequested,
    magicLink: ClassicMagicLink,
    magicLinkRequested: ClassicMagicLinkRequested,
    resetPassword: ClassicResetPassword,
  },
  rebranded: {
    forgotPassword: ForgotPasswordComponent,
    forgotPasswordRequested: ForgotPasswordRequestedComponent,
    magicLink: MagicLinkComponent,
    magicLinkRequested: MagicLinkRequestedComponent,
    resetPassword: ResetPasswordComponent,
  },
};
