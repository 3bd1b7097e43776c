import { BottomSheet, Text } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import type { ScreenProps } from '../app/feature'
import { ChoiceList } from '../screens/ChoiceList'
import { AppIconPicture } from './AppIconPicture'
import type { AppIconRoutes } from './feature'
import { useT } from './typed'
import { useUpdateAppIcon } from './useUpdateAppIcon'

type Props = ScreenProps<AppIconRoutes, 'ChangeAppIconModal'>

export default function ChangeAppIconModalScreen({ route }: Props) {
  const t = useT()
  const { icons } = route.params
  const { currentIcon, updateAppIcon } = useUpdateAppIcon()
  const { guard } = useSendGuard()
  const title = t('commonMobile:changeAppIconModal.title')
  return (
    <BottomSheet.View closeButton="close" title={title}>
      <ChoiceList
        label={title}
        choices={icons.map((name) => ({
          value: name,
          title: t(`commonMobile:changeAppIconModal.icon.${name}`),
          decor: <AppIconPicture name={name} size={48} />,
        }))}
        chosen={icons.find((name) => name === currentIcon)}
        onChoose={(name) => guard(() => updateAppIcon(name))}
      />
      {icons.length === 1 && <Text color="grey700">{t('commonMobile:changeAppIconModal.howToEarn')}</Text>}
    </BottomSheet.View>
  )
}
