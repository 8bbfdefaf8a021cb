import { lazyPreloadable } from '@/services/view-helpers/lazyPreloadable';

/** The pages whose code is loaded when needed. Most are drawn in two looks, each a page of its own. */
export const lazyPages = {
  authorization: lazyPreloadable(async () => ({
    default: (await import('./AuthorizationComponent')).AuthorizationComponent,
  })),
  autologin: lazyPreloadable(async () => ({ default: (await import('./AutologinComponent')).AutologinComponent })),
  forgotPassword: {
    classic: lazyPreloadable(async () => ({
      default: (await import('./classic/ForgotPasswordComponent')).ForgotPasswordComponent,
    })),
    rebranded: lazyPreloadable(async () => ({
      default: (await import('./rebranded/ForgotPasswordComponent')).ForgotPasswordComponent,
    })),
  },
  forgotPasswordRequested: {
    classic: lazyPreloadable(async () => ({
      default: (await import('./classic/ForgotPasswordRequestedComponent')).ForgotPasswordRequestedComponent,
    })),
    rebranded: lazyPreloadable(async () => ({
      default: (await import('./rebranded/ForgotPasswordRequestedComponent')).ForgotPasswordRequestedComponent,
    })),
  },
  magicLink: {
    classic: lazyPreloadable(async () => ({
      default: (await import('./classic/MagicLinkComponent')).MagicLinkComponent,
    })),
    rebranded: lazyPreloadable(async () => ({
      default: (await import('./rebranded/MagicLinkComponent')).MagicLinkComponent,
    })),
  },
  magicLinkRequested: {
    classic: lazyPreloadable(async () => ({
      default: (await import('./classic/MagicLinkRequestedComponent')).MagicLinkRequestedComponent,
    })),
    rebranded: lazyPreloadable(async () => ({
      default: (await import('./rebranded/MagicLinkRequestedComponent')).MagicLinkRequestedComponent,
    })),
  },
  resetPassword: {
    classic: lazyPreloadable(async () => ({
      default: (await import('./classic/ResetPasswordComponent')).ResetPasswordComponent,
    })),
    rebranded: lazyPreloadable(async () => ({
      default: (await import('./rebranded/ResetPasswordComponent')).ResetPasswordComponent,
    })),
  },
};
