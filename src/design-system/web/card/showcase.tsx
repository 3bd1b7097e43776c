/*
 * Shows Card in each of its states: plain, pressable, selected, disabled, and with its own
 * background and shadow.
 */
import { Example } from '../../showcase/Example'
import { BaseText } from '../../typography/BaseText'
import { Card } from './Card'

/**
 * Does nothing when pressed, but its presence alone gives a card the pointer cursor and the press
 * style.
 */
const onClick = () => {}

export default function WebCardShowcase() {
  return (
    <Example title="Card">
      <Card>
        <BaseText>Only to read</BaseText>
      </Card>
      <Card onClick={onClick}>
        <BaseText>Press me</BaseText>
      </Card>
      <Card onClick={onClick} selected>
        <BaseText>Selected</BaseText>
      </Card>
      <Card onClick={onClick} disabled>
        <BaseText color="grey400">Disabled</BaseText>
      </Card>
      <Card backgroundColor="warning50" shadow="lg">
        <BaseText>Tinted, with a large shadow</BaseText>
      </Card>
    </Example>
  )
}
