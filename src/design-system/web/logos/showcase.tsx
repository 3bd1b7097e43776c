/*
 * Demo page that shows each logo under its export name, then one within a line of text.
 */
import { VStack } from '../../box/stacks'
import { Example } from '../../showcase/Example'
import { BaseText } from '../../typography/BaseText'
import * as logos from './logos'

export default function LogosShowcase() {
  // Iterates over the module itself, so a new logo appears without a change here, and whatever
  // logos exports at run time has to be a component. The explicit height and width replace the
  // default of 1em.
  return (
    <>
      <Example title="Every logo" row>
        {Object.entries(logos).map(([name, Logo]) => (
          <VStack key={name} gap="$px4" sx={{ alignItems: 'center', padding: '$px8' }}>
            <Logo height={80} width={160} />
            <BaseText size="size12" color="grey700">
              {name}
            </BaseText>
          </VStack>
        ))}
      </Example>
      <Example title="In a text: as high as its letters, in their colour">
        <BaseText size="size24" color="action">
          <logos.Symbol /> Kivo answers within the hour
        </BaseText>
      </Example>
    </>
  )
}
