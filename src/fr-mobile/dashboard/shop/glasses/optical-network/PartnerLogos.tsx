import { BaseText, Box, isSmallScreen } from '@/design-system'

const PARTNERS = ['Krys', 'Le Collectif', 'Lynx']
const EDGE = isSmallScreen ? 80 : 100

export function PartnerLogos() {
  return (
    <Box sx={{ flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'center' }}>
      {PARTNERS.map((name) => (
        <Box
          key={name}
          sx={{
            width: EDGE,
            height: EDGE,
            alignItems: 'center',
            justifyContent: 'center',
            borderRadius: '$px16',
            borderWidth: 1,
            borderColor: 'grey100',
            backgroundColor: 'white',
          }}
        >
          {/* A picture of a name doesn't grow with the letters. */}
          <BaseText allowFontScaling={false} size="size16" weight="bold" align="center" color="action900">
            {name}
          </BaseText>
        </Box>
      ))}
    </Box>
  )
}
