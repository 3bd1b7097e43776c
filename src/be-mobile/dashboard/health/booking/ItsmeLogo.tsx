import { BaseText, Box } from '@/design-system'

export const ItsmeLogo = () => (
  <Box
    aria-hidden
    sx={{ width: 44, height: 44, borderRadius: 14, alignItems: 'center', justifyContent: 'center' }}
    style={{ backgroundColor: '#d63a0b' }}
  >
    <BaseText size="size12" weight="bold" color="white" allowFontScaling={false}>
      itsme
    </BaseText>
  </Box>
)
