import { BaseText, Box, isSmallScreen } from '@/design-system'

export const EXAMPLE = { lenseWidth: 45, bridgeWidth: 20, armLength: 145 }
/** In the order in which a frame tells them. */
export const SIZES = ['lenseWidth', 'bridgeWidth', 'armLength'] as const

interface Props {
  highlightLenseWidth?: boolean
  highlightBridgeWidth?: boolean
  highlightArmLength?: boolean
}

/** What a frame's arm says. */
export function EyewearSizesSchema(props: Props) {
  return (
    <Box
      sx={{
        alignSelf: 'flex-start',
        paddingVertical: '$px8',
        paddingHorizontal: '$px16',
        borderRadius: '$px16',
        backgroundColor: 'white',
      }}
    >
      <BaseText size={isSmallScreen ? 'size18' : 'size24'} weight="medium" color="grey700">
        <Size value={EXAMPLE.lenseWidth} isLit={props.highlightLenseWidth} />
        {' □ '}
        <Size value={EXAMPLE.bridgeWidth} isLit={props.highlightBridgeWidth} />
        {' - '}
        <Size value={EXAMPLE.armLength} isLit={props.highlightArmLength} />
      </BaseText>
    </Box>
  )
}

/** With one of its numbers lit. */
export const SizesSchemaWith = ({ lit }: { lit: (typeof SIZES)[number] | undefined }) => (
  <EyewearSizesSchema
    highlightLenseWidth={lit === 'lenseWidth'}
    highlightBridgeWidth={lit === 'bridgeWidth'}
    highlightArmLength={lit === 'armLength'}
  />
)

const Size = ({ value, isLit }: { value: number; isLit?: boolean }) => (
  <BaseText color={isLit ? 'positive700' : undefined} weight={isLit ? 'bold' : undefined}>
    {value}
  </BaseText>
)
