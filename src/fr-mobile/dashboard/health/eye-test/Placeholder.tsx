/*
 * Draws a bare screen that shows the given name as title and text.
 */
import { BaseText, Screen } from '@/design-system'

export const Placeholder = ({ name }: { name: string }) => (
  <Screen.Container>
    <Screen.Nav title={name} leftItem={<Screen.BackButton />} />
    <BaseText>{name}</BaseText>
  </Screen.Container>
)
