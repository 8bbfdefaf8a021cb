/*
 * Shows action sheets, a bottom sheet and page sheets. Action and bottom sheets are opened and
 * closed through context, so their buttons are components that read it while rendered inside the
 * sheet. Page sheets follow the location instead: the triggers push an address whose hash holds
 * the sheet's path. A router kept in memory surrounds that part, so trying it leaves the browser's
 * address alone.
 */
import { MemoryRouter, Route, Switch, useHistory, useLocation } from '@/services/router/router';
import { ActionBar } from '../kelvora-ui/ActionBar';
import { ActionSheet, useActionSheetContext } from '../kelvora-ui/ActionSheet';
import { BottomSheet, useBottomSheetContext } from '../kelvora-ui/BottomSheet';
import { Button, type ButtonProps } from '../kelvora-ui/Button';
import { Cancel24Bolder } from '../kelvora-ui/icons';
import { PageSheet, usePageSheetContext } from '../kelvora-ui/PageSheet';
import { Radio } from '../kelvora-ui/Radio';
import { RadioGroup } from '../kelvora-ui/RadioGroup';
import { ScreenContainer } from '../kelvora-ui/ScreenContainer';
import { ScreenHeader } from '../kelvora-ui/ScreenHeader';
import { ScreenTitle } from '../kelvora-ui/ScreenTitle';
import { Text } from '../kelvora-ui/Text';
import { PageSheet as ToolkitPageSheet } from '../ui-toolkit/PageSheet';
import { Specimen } from './Specimen';

const texts = {
  action: 'ActionSheet',
  row: 'ActionSheet in fila',
  bottom: 'BottomSheet',
  page: 'PageSheet',
  toolkitPage: 'PageSheet del toolkit',
  next: 'Avanti',
  title: 'Vuoi archiviare la richiesta?',
  description: 'Non riceverai altri messaggi da questo cliente',
  yes: 'Archivia',
  no: 'Annulla',
  never: 'Non chiedermelo più',
  filter: 'Filtra per',
};

type Action = Pick<ButtonProps, 'shape' | 'size'>;

/**
 * Builds a component with kind and text fixed, leaving shape and size to the ActionSheet that
 * renders it. The spread comes first so that those props cannot replace the kind or the press
 * handler.
 */
const action = (kind: ButtonProps['kind'], text: string) =>
  function SheetAction(props: Action) {
    // Read inside the component, because the context belongs to the sheet around it; the factory
    // itself runs before any sheet exists.
    const { close } = useActionSheetContext();
    return (
      <Button {...props} kind={kind} onPress={close}>
        {text}
      </Button>
    );
  };

/**
 * Made once at module level, so both sheets reuse the same component types. All three actions
 * simply close the sheet they are in.
 */
const Yes = action('primary', texts.yes);
const No = action('tertiary', texts.no);
const Never = action('minimal-neutral', texts.never);

/**
 * The hook call sits within the JSX but still runs on each render, in the same order, as hooks
 * require.
 */
const actionTrigger = (text: string) =>
  function ActionTrigger() {
    return (
      <Button kind="tertiary" size="small" onPress={useActionSheetContext().open}>
        {text}
      </Button>
    );
  };

const ActionTrigger = actionTrigger(texts.action);
const RowTrigger = actionTrigger(texts.row);

function BottomTrigger() {
  return (
    <Button kind="tertiary" size="small" onPress={useBottomSheetContext().open}>
      {texts.bottom}
    </Button>
  );
}

/**
 * The content of both page sheets. Its title joins the path and the index, which makes a move
 * within the sheet visible.
 */
function Page() {
  const { index, onClose } = usePageSheetContext();
  const history = useHistory();
  const place = `${useLocation().pathname} ${index}`;
  // The close slot is created during render because it needs the onClose of this particular sheet.
  return (
    <>
      <ScreenHeader containsActionBar>
        <ActionBar kind="1:4:1" Slot3={() => <ActionBar.OneSlotButton Icon={Cancel24Bolder} onPress={onClose} />} />
      </ScreenHeader>
      <ScreenTitle>{place}</ScreenTitle>
      <ScreenContainer>
        <Button kind="primary" onPress={() => history.push('/gallery/next')}>
          {texts.next}
        </Button>
      </ScreenContainer>
    </>
  );
}

/**
 * Separate from Sheets because its router hooks must run below MemoryRouter, which Sheets itself
 * renders.
 */
function PageTriggers() {
  const history = useHistory();
  // The pushed address keeps /here?a=1 and adds the sheet's path as the hash, matching that
  // sheet's basePath. The line of text joins the three parts again: /here?a=1 at first,
  // /here?a=1#/gallery after the first button.
  return (
    <>
      <Button kind="tertiary" size="small" onPress={() => history.push('/here?a=1#/gallery')}>
        {texts.page}
      </Button>
      <Button kind="tertiary" size="small" onPress={() => history.push('/here?a=1#/toolkit')}>
        {texts.toolkitPage}
      </Button>
      <Text kind="bodyXS">{`${useLocation().pathname}${useLocation().search}${useLocation().hash}`}</Text>
      <PageSheet basePath="/gallery">
        <Switch>
          <Route path="/gallery">
            <Page />
          </Route>
        </Switch>
      </PageSheet>
      <ToolkitPageSheet basePath="/toolkit" size="L">
        <Page />
      </ToolkitPageSheet>
    </>
  );
}

export function Sheets() {
  // The two action sheets differ in layout and number of actions: three in a column, two in a row.
  return (
    <Specimen title="Sheets">
      <ActionSheet
        Trigger={ActionTrigger}
        title={texts.title}
        description={texts.description}
        layout="column"
        MainAction={Yes}
        SecondaryAction={No}
        TertiaryAction={Never}
      />
      <ActionSheet Trigger={RowTrigger} title={texts.title} layout="row" MainAction={Yes} SecondaryAction={No} />
      <BottomSheet Trigger={BottomTrigger} title={texts.filter}>
        <RadioGroup name="filter">
          <Radio name="filter" value="1">
            {texts.yes}
          </Radio>
          <Radio name="filter" value="2">
            {texts.no}
          </Radio>
        </RadioGroup>
      </BottomSheet>
      <MemoryRouter initialEntries={['/here?a=1']}>
        <PageTriggers />
      </MemoryRouter>
    </Specimen>
  );
}
