import { Platform } from 'react-native'
import { A, Box, Button, Screen, Text, VStack, type BoxProps } from '@/design-system'
import { TumbitFace } from '@/design-system/pictures/Plimsy'
import { device } from '@/platform/device'
import { links } from '@/platform/links'
import { useT } from '../../../../typed'

/** Older iPhones have no camera for pages. */
const LEAST_IOS = 14

interface Props {
  message: string
  onReset(): void
  style?: BoxProps['style']
}

/** Why a frame can't be tried on, and what to do. */
export function EyewearVTOError({ message, onReset, style }: Props) {
  const t = useT()
  const { systemName: os, systemVersion: version } = device
  const isTooOld = Platform.OS === 'ios' && parseInt(version, 10) < LEAST_IOS
  return (
    <Box sx={{ flex: 1, backgroundColor: 'grey100' }}>
      <VStack
        gap="$px12"
        sx={{ flex: 1, padding: 40, alignItems: 'center', justifyContent: 'center' }}
        style={style}
      >
        <TumbitFace expression="sad" width={96} height={64} />
        {isTooOld ? (
          <Text role="alert" textAlign="center">
            {t.rich('eyewear:vtoWidget.osNotSupported', {}, { os, version })}
          </Text>
        ) : (
          <>
            <Text role="alert" textAlign="center">
              {message}
            </Text>
            <Button variant="plain" onPress={onReset}>
              {t('eyewear:vtoWidget.retry')}
            </Button>
          </>
        )}
      </VStack>
      {!isTooOld && (
        <Screen.FixedContent style={{ paddingHorizontal: 40 }}>
          <Text size="size12" textAlign="center">
            {t.rich('eyewear:vtoWidget.errorCheck', {
              openSettings: <A onPress={() => void links.openSettings()} />,
            })}
          </Text>
        </Screen.FixedContent>
      )}
    </Box>
  )
}
