/*
 * Shows three sheets that buttons open over this screen, and below them an example in which a
 * sheet is a route. The three share one state, the name of the open sheet. A button sets that
 * name, `sheet(name)` turns it into `visible` and `onClose`, and closing clears it, so two of them
 * can't be open at once.
 */
import { useState } from 'react'
import { Button } from '../buttons/Button'
import { ListItem } from '../list/ListItem'
import { Example } from '../showcase/Example'
import { BottomSheet } from './BottomSheet'
import { SheetRouteExample } from './routeShowcase'

export default function OverlayShowcase() {
  const [open, setOpen] = useState<string>()
  const close = () => setOpen(undefined)
  // The name ties a button to its sheet by plain string equality. A label changed in the button
  // list alone would set a name that no sheet compares with, and the press would open nothing.
  // After "Tall" is pressed, `sheet('Tall')` gives `visible: true` and the other two give false.
  const sheet = (name: string) => ({ visible: open === name, onClose: close })
  return (
    <>
      <Example title="Sheets over a screen">
        {['Message', 'Long list', 'Tall'].map((name) => (
          <Button key={name} variant="secondary" onPress={() => setOpen(name)}>
            {name}
          </Button>
        ))}
        <BottomSheet.Modal
          {...sheet('Message')}
          emojis={['🥲']}
          title="Your plan doesn’t cover spa treatments"
          message="There’s no need to send the invoice: it wouldn’t be paid back."
        >
          <BottomSheet.Actions>
            <Button onPress={close}>Choose other care</Button>
            <Button variant="secondary" onPress={close}>
              Not now
            </Button>
          </BottomSheet.Actions>
        </BottomSheet.Modal>
        <BottomSheet.Modal
          {...sheet('Long list')}
          title="Choose a year"
          closeButton="close"
          footer={<Button onPress={close}>Done</Button>}
        >
          {Array.from({ length: 30 }, (_, index) => (
            <ListItem key={index} title={String(2026 - index)} onPress={close} />
          ))}
        </BottomSheet.Modal>
        <BottomSheet.Modal
          {...sheet('Tall')}
          navTitle="Help"
          closeButton="back"
          minHeight="80%"
          noScroll
          message="This sheet keeps its height, however little it holds."
          footer={<Button onPress={close}>Got it</Button>}
        />
      </Example>
      <Example title="A sheet that is a route">
        <SheetRouteExample />
      </Example>
    </>
  )
}
