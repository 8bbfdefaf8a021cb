import { Component, type ErrorInfo, type ReactNode } from 'react';
import type { Dispatch } from '../model/Dispatch';
import { type ErrorContext, errorContexts, errorLevels, errorScopes } from '../model/errorVocabulary';
import { throwFatalError } from '../model/fatalErrors';
import { useDispatch } from '../model/storeBindings';
import { captureException } from './captureException';

type Failure = { details: ErrorInfo; error: unknown };

type Props = {
  children: ReactNode;
  /** The part of the app that fails as a whole when something below throws. */
  errorContext?: ErrorContext;
  /** Where the user is. After a move the children get another chance. */
  location?: unknown;
  onError?: (failure: Failure) => unknown;
};

type State = { empty: boolean };

const settle = async (step: () => unknown): Promise<void> => {
  try {
    await step();
  } catch {
    // One step's failure doesn't keep the next from being taken.
  }
};

class Boundary extends Component<Props & { dispatch: Dispatch }, State> {
  static getDerivedStateFromError = (): State => ({ empty: true });

  override state: State = { empty: false };
  private hadSecondChance = false;
  /** What `onError` shows instead may be just as broken: the move to it is no reason to begin anew. */
  private isMovedByHandler = false;

  override componentDidCatch(error: unknown, details: ErrorInfo) {
    this.handle({ details, error });
  }

  override componentDidUpdate({ errorContext, location }: Props, { empty }: State) {
    if (location === this.props.location && errorContext === this.props.errorContext) return;
    this.hadSecondChance = this.isMovedByHandler;
    this.isMovedByHandler = false;
    // Children that failed on this very move have not been handled yet.
    if (empty) this.setState({ empty: false });
  }

  private async handle(failure: Failure) {
    const { dispatch, errorContext = errorContexts.APP, onError } = this.props;
    if (!this.hadSecondChance) {
      this.hadSecondChance = true;
      this.isMovedByHandler = onError !== undefined;
      await settle(() => dispatch(throwFatalError({ errorContext })));
      await settle(() => onError?.(failure));
      // By now the children know that something failed. Should they throw again, nothing is drawn any more.
      this.setState({ empty: false });
    }
    await settle(() =>
      dispatch(
        captureException({
          ...failure,
          fingerprint: ['components'],
          level: errorLevels.ERROR,
          scope: errorScopes.COMPONENTS,
        }),
      ),
    );
  }

  override render() {
    return this.state.empty ? null : this.props.children;
  }
}

/** Tells the store when something below fails to draw, so that a screen for failures takes its place, and reports it. */
export const ErrorHandler = (props: Props) => <Boundary {...props} dispatch={useDispatch()} />;
