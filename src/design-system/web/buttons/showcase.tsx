import { Fragment, useState } from 'react'
import { changeLocale, useLanguage } from '@/foundation/texts'
import { Box } from '../../box/Box'
import { buttonStates } from '../../buttons/showcase'
import { Example } from '../../showcase/Example'
import { colors } from '../../tokens/colors'
import { BaseText } from '../../typography/BaseText'
import { browserHistory } from '../overlay/browserHistory'
import { ModalProvider } from '../overlay/ModalProvider'
import { Pill } from '../selection/Pill'
import { BackButton } from './BackButton'
import { Button, buttonSizes, buttonVariants } from './Button'
import { IconButton, iconButtonVariants } from './IconButton'
import { ServiceButton } from './ServiceButton'

const onClick = () => {}
const iconStates = buttonStates.filter(([name]) => name !== 'Done')

/** What components say by themselves follows it, here and in the other sections. */
function Languages() {
  const current = useLanguage()
  return Object.entries({ en: 'English', fr: 'Français', es: 'Español', nl: 'Nederlands' }).map(
    ([language, label]) => (
      <Pill
        key={language}
        label={label}
        selected={language === current}
        onClick={() => void changeLocale(language)}
      />
    ),
  )
}

/** A button in progress waits. What stops it must take clicks all along. */
function Sending() {
  const [isSending, setSending] = useState(false)
  const [clicks, setClicks] = useState(0)
  function send() {
    setSending(true)
    setClicks(clicks + 1)
  }
  return (
    <>
      <Button progress={isSending} onClick={send}>
        Send the invoice
      </Button>
      <IconButton icon="Close" label="Stop sending" progress={isSending} onClick={() => setSending(false)} />
      <BaseText>Sent: {clicks}</BaseText>
    </>
  )
}

export default function WebButtonsShowcase() {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      {buttonVariants.map((variant) => (
        <Example key={variant} title={`Button: ${variant}`} row>
          {buttonStates.map(([name, state]) => (
            <Button key={name} variant={variant} onClick={onClick} {...state}>
              {name}
            </Button>
          ))}
        </Example>
      ))}
      <Example title="Sizes and icons" row>
        {buttonSizes.toReversed().map((size) => (
          <Fragment key={size}>
            <Button size={size} onClick={onClick}>
              Size {size}
            </Button>
            <Button size={size} variant="secondary" icon="Phone" onClick={onClick}>
              Call us
            </Button>
          </Fragment>
        ))}
        <Button icon="Share" aria-label="Share" onClick={onClick} />
        <Button size="sm" variant="secondary" hasDropdownArrow onClick={onClick}>
          Filter
        </Button>
        <Button size="sm" emoji="🦷" onClick={onClick}>
          Dental care
        </Button>
        <Button size="sm" icon="ExternalLink" href="#buttons">
          As a link
        </Button>
      </Example>
      <Example title="Long labels">
        <Button size="lg" width="fill" onClick={onClick}>
          Send the invoice and the prescription together
        </Button>
      </Example>
      {iconButtonVariants.map((variant) => (
        <Example key={variant} title={`IconButton: ${variant}`} row>
          <Box
            sx={{
              flexDirection: 'row',
              flexWrap: 'wrap',
              gap: '$px12',
              ...(variant === 'media' && { padding: '$px16', borderRadius: '$px16' }),
            }}
            style={variant === 'media' && { backgroundColor: colors.grey900 }}
          >
            {iconStates.map(([name, state]) => (
              <IconButton
                key={name}
                variant={variant}
                icon="Plus"
                label={name}
                onClick={onClick}
                {...state}
              />
            ))}
          </Box>
        </Example>
      ))}
      <Example title="IconButton: sizes" row>
        {(['xl', 'lg', 'md', 'sm', 'xs'] as const).map((size) => (
          <IconButton key={size} size={size} icon="HeartStroke" label={`Size ${size}`} onClick={onClick} />
        ))}
      </Example>
      <Example title="In progress" row>
        <Sending />
      </Example>
      <Example title="BackButton" row>
        <BackButton onClick={onClick} />
        <BackButton variant="arrowRight" onClick={onClick} />
        <BackButton variant="cross" onClick={onClick} />
        <BackButton
          variant={isOpen ? 'arrowDropup' : 'arrowDropdown'}
          aria-expanded={isOpen}
          onClick={() => setOpen(!isOpen)}
        />
        <BackButton label="My documents" onClick={onClick} />
        <BackButton label="Close the form" variant="cross" onClick={onClick} />
        <BackButton label="Disabled" disabled />
        <ModalProvider history={browserHistory}>
          <BackButton label="As a link" variant="arrowRight" href="?showcase=buttons&from=link" />
        </ModalProvider>
      </Example>
      <Example title="The page’s language" row>
        <Languages />
      </Example>
      <Example title="ServiceButton">
        <ServiceButton
          icon="DoctorBag"
          iconGradient="orange-to-pink"
          title="Go to hospital"
          subtitle="We pay the hospital directly"
          onClick={onClick}
        />
        <ServiceButton emoji="🦷" title="Dental care" onClick={onClick} />
        <ServiceButton icon="Document" title="Check a quote" disabled />
      </Example>
    </>
  )
}
