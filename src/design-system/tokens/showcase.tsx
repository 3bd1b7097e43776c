import { Box } from '../box/Box'
import { VStack } from '../box/stacks'
import { Example } from '../showcase/Example'
import { BaseText } from '../typography/BaseText'
import { colors, type ColorName } from './colors'
import { shadows, type ShadowPreset } from './shadows'

const families = ['action', 'positive', 'warning', 'negative', 'blue', 'teal', 'pink', 'yellow', 'grey']
const stepsOf = (family: string) =>
  Object.keys(colors).filter((name) => new RegExp(`^${family}\\d+$`).test(name)) as ColorName[]

export default function TokensShowcase() {
  return (
    <>
      {families.map((family) => (
        <Example key={family} title={family} row>
          {stepsOf(family).map((name) => (
            <VStack key={name} gap="$px4">
              <Box sx={{ width: '$px44', height: '$px32', borderRadius: '$px8', backgroundColor: name }} />
              <BaseText size="size12" color="grey700" align="center">
                {name.slice(family.length)}
              </BaseText>
            </VStack>
          ))}
        </Example>
      ))}
      <Example title="Shadows" row>
        {(Object.keys(shadows) as ShadowPreset[]).map((shadowPreset) => (
          <Box key={shadowPreset} sx={{ shadowPreset, padding: '$px24', borderRadius: '$px16' }}>
            <BaseText>{shadowPreset}</BaseText>
          </Box>
        ))}
      </Example>
    </>
  )
}
