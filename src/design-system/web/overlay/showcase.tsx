/*
 * Shows the overlays in two examples that differ in who keeps them open. In the first, buttons
 * write a name into the page's address, and the overlay of that name, drawn beside them, opens; a
 * ModalProvider around both connects them to the browser's history. In the second, a component
 * holds the open dialog in its own state and passes it down as `isOpen`.
 */
import { useState } from 'react'
import { VStack } from '../../box/stacks'
import { Example } from '../../showcase/Example'
import { Text } from '../../typography/Text'
import { Button } from '../buttons/Button'
import { Emoji } from '../pictures/Emoji'
import { browserHistory } from './browserHistory'
import { DialogBox } from './DialogBox'
import { FullWidthModal, useFullWidthModal } from './FullWidthModal'
import { Modal } from './Modal'
import { ModalProvider } from './ModalProvider'
import { useHideSidebar, useSetModalQueryParams, useShowSidebar } from './modalState'
import { SidebarModal } from './SidebarModal'
import { useModalScroll } from './useModalScroll'
import { VideoModal } from './VideoModal'

const steps = ['About you', 'Your family', 'Your cover', 'Signature']
const chapters = ['Consultations', 'Dental care', 'Glasses and lenses', 'Hospital']
/**
 * “Glasses and lenses” becomes “glasses-and-lenses”. Both the ids and the anchors come from here,
 * and they must agree, since an anchor is looked up as an id.
 */
const idOf = (chapter: string) => chapter.toLowerCase().replaceAll(' ', '-')

function Cover() {
  // Works only inside a full-width modal, whose panel it takes from the context. A click just
  // writes the anchor into the address; an effect in the hook then scrolls to the element with
  // that id. The last chapter has no next one, and so no button.
  const { scrollModalToAnchor } = useModalScroll()
  return (
    <VStack gap="$px24">
      {chapters.map((chapter, index) => (
        <VStack key={chapter} id={idOf(chapter)} gap="$px8" sx={{ minHeight: 480, alignItems: 'flex-start' }}>
          <Text role="heading" aria-level={3} weight="medium">
            {chapter}
          </Text>
          <Text color="grey800">What we pay back, and how soon.</Text>
          {chapters[index + 1] && (
            <Button size="xs" variant="flat" onClick={() => scrollModalToAnchor(idOf(chapters[index + 1]!))}>
              {`To “${chapters[index + 1]}”`}
            </Button>
          )}
        </VStack>
      ))}
    </VStack>
  )
}

function Overlays() {
  const [SignUp, showSignUp, hideSignUp] = useFullWidthModal('sign-up')
  // The name is the only link between a button and its overlay: `showSidebar('contact')` opens the
  // SidebarModal whose `name` is “contact”. With a name that no overlay has, the address would
  // change and nothing would open. Called from the sign-up footer, it leaves the modal's entry in
  // place, so the sidebar opens above it.
  const showSidebar = useShowSidebar()
  const hideSidebar = useHideSidebar()
  // There is no hook for showing a video in modalState, so that button sets the parameter itself.
  const setParams = useSetModalQueryParams()
  return (
    <>
      <Button width="fill" variant="secondary" onClick={showSignUp}>
        Full width
      </Button>
      <Button width="fill" variant="secondary" onClick={() => showSidebar('contact')}>
        Sidebar
      </Button>
      <Button width="fill" variant="secondary" onClick={() => setParams({ video: 'tour' })}>
        Video
      </Button>
      <SignUp title="Join us" subtitle="Your cover" onBack={hideSignUp} containsFooter scrollOffset={-104}>
        <FullWidthModal.SideBarWrapper steps={steps} activeIndex={2}>
          <Cover />
        </FullWidthModal.SideBarWrapper>
        <FullWidthModal.Footer modalName="sign-up">
          <Button onClick={() => showSidebar('contact')}>Ask a question</Button>
        </FullWidthModal.Footer>
      </SignUp>
      <SidebarModal name="contact" showBackButton>
        <SidebarModal.Title title="Write to us" description="We answer within the day." />
        <Button onClick={hideSidebar}>Start a chat</Button>
      </SidebarModal>
      <VideoModal name="tour" url="/outside/media/tour.mp4" />
    </>
  )
}

function Dialogs() {
  // One value for both dialogs, so they can't be open together; undefined stands for neither.
  const [open, setOpen] = useState<'message' | 'question'>()
  const close = () => setOpen(undefined)
  return (
    <>
      <Button width="fill" variant="secondary" onClick={() => setOpen('message')}>
        Modal
      </Button>
      <Button width="fill" variant="secondary" onClick={() => setOpen('question')}>
        DialogBox
      </Button>
      <Modal
        isOpen={open === 'message'}
        title="Your plan doesn’t cover spa treatments"
        description="There’s no need to send the invoice: it wouldn’t be paid back."
        onClose={close}
      >
        <Modal.ButtonsRow>
          <Button variant="secondary" onClick={close}>
            Not now
          </Button>
          <Button onClick={close}>Choose other care</Button>
        </Modal.ButtonsRow>
      </Modal>
      <DialogBox
        isOpen={open === 'question'}
        visual={<Emoji visual="🗑️" size="size48" />}
        tag="Can’t be undone"
        title="Delete this document?"
        description="We keep the claim that it belongs to."
        okLabel="Delete"
        okVariant="danger"
        onOK={close}
        cancelLabel="Keep it"
        onClose={close}
      />
    </>
  )
}

/**
 * The provider has to surround Overlays, since its hooks and its sidebar and video read the
 * context. Without it the setters do nothing, and those buttons would open nothing. Dialogs does
 * without, as its state is its own.
 */
export default function WebOverlayShowcase() {
  return (
    <>
      <Example title="Over the page, and in its address">
        <ModalProvider history={browserHistory}>
          <Overlays />
        </ModalProvider>
      </Example>
      <Example title="Opened by their caller">
        <Dialogs />
      </Example>
    </>
  )
}
