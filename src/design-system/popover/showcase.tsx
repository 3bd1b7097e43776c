import { useState } from 'react'
import { ButtonNext } from '../buttons/ButtonNext'
import { Icon } from '../icon/Icon'
import { Example } from '../showcase/Example'
import { TextNext } from '../typography/TextNext'
import { Popover } from './Popover'
import { TooltipNext } from './TooltipNext'

export default function PopoverShowcase() {
  const [open, setOpen] = useState(false)
  return (
    <>
      <Example title="Popover" row>
        <Popover open={open} onOpenChange={setOpen}>
          <Popover.Trigger asChild>
            <ButtonNext variant="secondary">Open the popover</ButtonNext>
          </Popover.Trigger>
          <Popover.Content title="Your share" sx={{ gap: '$px16' }}>
            <TextNext>Your employer pays the other half.</TextNext>
            <Popover.Close asChild>
              <ButtonNext>Got it</ButtonNext>
            </Popover.Close>
          </Popover.Content>
        </Popover>
      </Example>
      <Example title="TooltipNext">
        <TooltipNext label="What is left for you to pay once every insurer has paid its share.">
          <Icon visual="RoundedInfoLine" color="grey700" />
        </TooltipNext>
        <TextNext>
          You get €32.50 back{' '}
          <TooltipNext label="Paid within 48 hours" aria-label="About this amount">
            <Icon visual="RoundedInfoLine" size="size20" color="grey700" />
          </TooltipNext>{' '}
          for this visit.
        </TextNext>
        <TooltipNext label="Saves the statement as a PDF" asChild>
          <ButtonNext variant="secondary" size="sm">
            Download
          </ButtonNext>
        </TooltipNext>
      </Example>
    </>
  )
}
