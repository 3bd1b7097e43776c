import { useWindowDimensions } from 'react-native'
import { Box, Card, Icon, Text } from '@/design-system'
import { useT } from '../../../typed'
import { SPECIALTY_TO_DECOR_PROPS, specialtyName } from './specialties'
import { usePickSpecialty } from './usePickSpecialty'

/** Two tiles to a row. One that is left over takes the whole width. The letters grow as far as that leaves each word whole. */
export function SpecialtiesGrid({ codes }: { codes: readonly string[] }) {
  const t = useT()
  const pick = usePickSpecialty()
  const { width } = useWindowDimensions()
  return (
    <Box sx={{ flexDirection: 'row', flexWrap: 'wrap', gap: '$px12' }}>
      {codes.map((code) => {
        const name = specialtyName(code, t)
        return (
          <Card key={code} sx={{ flexGrow: 1, flexBasis: '40%' }} onPress={() => pick({ code, name })}>
            <Box sx={{ gap: '$px8' }}>
              <Icon
                visual="Stethoscope"
                variant="green-to-blue"
                size="size32"
                {...SPECIALTY_TO_DECOR_PROPS[code]}
              />
              <Text weight="medium" numberOfLines={2} maxFontSizeMultiplier={Math.max(1, width / 260)}>
                {t.fromServer(`app:medicalSpecialtyShortName.${code}`) ?? name}
              </Text>
            </Box>
          </Card>
        )
      })}
    </Box>
  )
}
