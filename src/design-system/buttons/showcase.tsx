import { Fragment } from 'react'
import { Pressable } from 'react-native'
import { HStack } from '../box/stacks'
import { Example } from '../showcase/Example'
import { Button } from './Button'
import { ButtonDropdown } from './ButtonDropdown'
import { ButtonNext } from './ButtonNext'
import { IconButton } from './IconButton'
import { ServiceButton } from './ServiceButton'
import { TextButton } from './TextButton'

const onPress = () => {}
const sizes = ['lg', 'md', 'sm', 'xs'] as const
export const buttonStates = Object.entries({
  Idle: {},
  Hovered: { _forcePseudoState: 'hovered' },
  Pressed: { _forcePseudoState: 'pressed' },
  Disabled: { disabled: true },
  Busy: { progress: true },
  Done: { success: true },
} as const)
const olderStates = buttonStates.filter(([name]) => name !== 'Hovered')
const tile = {
  direction: 'column',
  alignment: 'middle-center',
  centerText: true,
  titleSize: 'size14',
  paddingHorizontal: 8,
  paddingVertical: 12,
  style: { flex: 1 },
  onPress,
} as const

const nextStates = (variant: 'primary' | 'secondary' | 'tertiary' | 'plain') =>
  buttonStates.map(([name, state]) => (
    <ButtonNext key={name} variant={variant} size="sm" onPress={onPress} {...state}>
      {name}
    </ButtonNext>
  ))

export default function ButtonsShowcase() {
  return (
    <>
      {(['primary', 'secondary', 'danger', 'danger-secondary', 'plain', 'flat'] as const).map((variant) => (
        <Example key={variant} title={`Button: ${variant}`} row>
          {olderStates.map(([name, state]) => (
            <Button key={name} variant={variant} onPress={onPress} {...state}>
              {name}
            </Button>
          ))}
        </Example>
      ))}
      <Example title="Sizes and icons" row>
        {sizes.map((size) => (
          <Fragment key={size}>
            <Button size={size} onPress={onPress}>
              Size {size}
            </Button>
            <Button size={size} variant="secondary" icon="Phone" onPress={onPress}>
              Call us
            </Button>
          </Fragment>
        ))}
        <Button icon="Share" aria-label="Share" onPress={onPress} />
        <ButtonNext size="sm" variant="secondary" hasDropdownArrow onPress={onPress}>
          Filter
        </ButtonNext>
        <ButtonNext size="sm" icon="ExternalLink" renderAs={(props) => <Pressable role="link" {...props} />}>
          As a link
        </ButtonNext>
      </Example>
      <Example title="Long labels">
        <Button size="lg" onPress={onPress}>
          Send the invoice and the prescription together
        </Button>
        <ButtonNext size="lg" onPress={onPress}>
          Send the invoice and the prescription together
        </ButtonNext>
      </Example>
      {(['primary', 'secondary', 'tertiary', 'plain'] as const).map((variant) => (
        <Example key={variant} title={`ButtonNext: ${variant}`} row>
          {nextStates(variant)}
        </Example>
      ))}
      <Example title="ButtonNext, dark: primary and plain" row dark>
        {nextStates('primary')}
        {nextStates('plain')}
      </Example>
      {(['primary', 'secondary', 'danger', 'danger-secondary'] as const).map((variant) => (
        <Example key={variant} title={`IconButton: ${variant}`} row>
          {olderStates.map(([name, state]) => (
            <IconButton
              key={name}
              variant={variant}
              visual="Plus"
              accessibilityLabel={name}
              onPress={onPress}
              {...state}
            />
          ))}
        </Example>
      ))}
      <Example title="IconButton: sizes" row>
        {(['xl', 'lg', 'md', 'sm'] as const).map((size) => (
          <IconButton
            key={size}
            size={size}
            variant="secondary"
            visual="HeartStroke"
            accessibilityLabel={`Size ${size}`}
            onPress={onPress}
          />
        ))}
      </Example>
      <Example title="ButtonDropdown" row>
        <ButtonDropdown onPress={onPress}>Filter</ButtonDropdown>
        <ButtonDropdown active onPress={onPress}>
          Filter on
        </ButtonDropdown>
        <ButtonDropdown hasBorder size="xs" onPress={onPress}>
          With a border
        </ButtonDropdown>
        <ButtonDropdown disabled>Disabled</ButtonDropdown>
      </Example>
      <Example title="TextButton" row>
        <TextButton onPress={onPress}>Text button</TextButton>
        <TextButton size="sm" color="grey700" italic onPress={onPress}>
          Small, grey, italic
        </TextButton>
        <TextButton disabled>Disabled</TextButton>
      </Example>
      <Example title="ServiceButton">
        <HStack gap="$px8">
          <ServiceButton {...tile} icon="HeartCheck" iconGradient="blue-to-pink" title="See my cover" />
          <ServiceButton {...tile} icon="Piggy" iconGradient="pink-to-blue" title="Send an invoice" />
          <ServiceButton {...tile} icon="Document" title="Check a quote" disabled />
        </HStack>
        <ServiceButton
          icon="DoctorBag"
          iconGradient="orange-to-pink"
          title="Go to hospital"
          subtitle="We pay the hospital directly"
          onPress={onPress}
        />
        <ServiceButton emoji="🦷" title="Dental care" onPress={onPress} />
        <ServiceButton
          avatar={{ emoji: '🩺' }}
          avatarSize="size48"
          title="Ask a doctor"
          subtitle="An answer within the hour"
          onPress={onPress}
        />
      </Example>
    </>
  )
}
