/*
 * Shows action bars in several slot layouts, a screen header with its container, and buttons that
 * raise toasts or open a dialog. The slot contents are small components defined once and handed to
 * ActionBar by reference. Toasts and the dialog work through hooks, so Bars has to be rendered
 * below ToastsProvider and DialogProvider, as Gallery does.
 */
import { ActionBar } from '../kelvora-ui/ActionBar';
import { Button } from '../kelvora-ui/Button';
import { Flex } from '../kelvora-ui/Flex';
import { Back24Bolder, Cancel24, Credits24 } from '../kelvora-ui/icons';
import { ScreenContainer } from '../kelvora-ui/ScreenContainer';
import { ScreenHeader } from '../kelvora-ui/ScreenHeader';
import { ScreenTitle } from '../kelvora-ui/ScreenTitle';
import { Text } from '../kelvora-ui/Text';
import { useToasts } from '../kelvora-ui/ToastsProvider';
import { Button as ToolkitButton } from '../ui-toolkit/Button';
import { Dialog } from '../ui-toolkit/Dialog';
import { useDialog } from '../ui-toolkit/DialogProvider';
import { Text as ToolkitText } from '../ui-toolkit/Text';
import { Specimen } from './Specimen';

/**
 * These slot components need nothing from a render, so they live at module level and keep the same
 * identity whenever Bars renders again.
 */
const Back = () => <ActionBar.OneSlotButton Icon={Back24Bolder} />;
const Close = () => <ActionBar.OneSlotButton Icon={Cancel24} />;
const Credits = () => <ActionBar.OneSlotButton Icon={Credits24} label="Crediti" />;
const Progress = () => <ActionBar.FourSlotsProgressBar value={40} />;
const Stepper = () => <ActionBar.ThreeSlotsStepper align="flex-end" current={1} total={4} />;
const LinkBack = () => <ActionBar.ThreeSlotsLink text="Indietro" />;
/**
 * A long name and tag show how the slot copes with more text than a short label.
 */
const Person = () => <ActionBar.FourSlotsConsumerInfo name="Massimiliano Delle Donne" tag="Imbianchino per interni" />;

/**
 * The const assertion keeps the literal union, which addToast needs for its type; each entry is
 * also the key and caption of its button.
 */
const types = ['error', 'neutral', 'success', 'warning'] as const;

const texts = { title: 'Le tue richieste', dialog: 'Dialog', question: 'Vuoi eliminare il servizio?' };

export function Bars() {
  const { addToast } = useToasts();
  // The id has to equal the one on the Dialog below, since that string is the only link between
  // this opener and the dialog it opens.
  const [open] = useDialog('gallery');
  // Each part of kind is a width that the slot component's name repeats: in 1:4:1 the middle slot
  // takes FourSlotsProgressBar, and in 3:3 both take ThreeSlots parts. The Slot props count
  // positions, not widths, so 3:1:1:1 with Slot1 and Slot4 leaves the second and third positions
  // unset.
  return (
    <>
      <Specimen title="ActionBar" column>
        <ActionBar kind="1:4:1" Slot1={Back} Slot2={Progress} Slot3={Close} />
        <ActionBar kind="1:4:1:1" Slot1={Back} Slot2={Person} Slot3={Credits} Slot4={Close} />
        <ActionBar kind="3:3" Slot1={LinkBack} Slot2={Stepper} />
        <ActionBar kind="3:1:1:1" Slot1={ActionBar.ThreeSlotsLogo} Slot4={Close} />
        <ActionBar kind="1:1:1:1:1:1" Slot1={ActionBar.OneSlotBrandSymbol} Slot6={Close} />
      </Specimen>
      <Specimen title="Screen" column>
        <Flex background="grey025">
          <ScreenHeader containsActionBar>
            <ActionBar kind="1:4:1" Slot1={Back} />
            <ScreenTitle>{texts.title}</ScreenTitle>
          </ScreenHeader>
          <ScreenContainer background="primaryBlue050">
            <Text>ScreenContainer</Text>
          </ScreenContainer>
        </Flex>
      </Specimen>
      <Specimen title="Toasts, Dialog">
        {types.map((type) => (
          <Button
            key={type}
            kind="tertiary"
            size="small"
            onPress={() => addToast({ type, message: `Un messaggio di tipo ${type}, abbastanza lungo per due righe` })}
          >
            {type}
          </Button>
        ))}
        <ToolkitButton kind="tertiary" size="small" onPress={open}>
          {texts.dialog}
        </ToolkitButton>
        <Dialog id="gallery">
          <Dialog.Toolbar>
            <Dialog.ToolbarLeft />
            <Dialog.ToolbarRight>
              <Dialog.CloseIcon />
            </Dialog.ToolbarRight>
          </Dialog.Toolbar>
          <Dialog.Content>
            <ToolkitText kind="headingXS">{texts.question}</ToolkitText>
          </Dialog.Content>
        </Dialog>
      </Specimen>
    </>
  );
}
