import { BaseText, Box, HStack, Icon, PressArea, type IconName } from '@/design-system'
import { useT } from '../../../typed'

interface Props {
  webcamOn: boolean
  micOn: boolean
  toggleWebcam(): void
  toggleMic(): void
  isMeetingJoined: boolean
}

export function VideoActionBar({ webcamOn, micOn, toggleWebcam, toggleMic, isMeetingJoined }: Props) {
  const t = useT()
  const disabled = !isMeetingJoined
  return (
    <HStack sx={{ gap: 88, justifyContent: 'center', paddingTop: '$px8' }}>
      <Toggle
        title={t('medicalChat:videoChat.actionBar.camera')}
        icons={['VideoOn', 'VideoOff']}
        isOn={webcamOn || disabled}
        disabled={disabled}
        onPress={toggleWebcam}
      />
      <Toggle
        title={t('medicalChat:videoChat.actionBar.mic')}
        icons={['Mic', 'MicOff']}
        isOn={micOn || disabled}
        disabled={disabled}
        onPress={toggleMic}
      />
    </HStack>
  )
}

interface ToggleProps {
  title: string
  icons: [on: IconName, off: IconName]
  isOn: boolean
  disabled: boolean
  onPress(): void
}

function Toggle({ title, icons: [on, off], isOn, ...press }: ToggleProps) {
  return (
    <PressArea
      {...press}
      role="switch"
      aria-checked={isOn}
      aria-label={title}
      sx={{ alignItems: 'center', gap: '$px8', borderRadius: '$px16', pressStyle: { opacity: 0.7 } }}
    >
      <Box style={{ padding: 14, borderRadius: 999, backgroundColor: isOn ? '#ffffff66' : '#ffffff' }}>
        <Icon visual={isOn ? on : off} size="size32" color={isOn ? 'white' : 'grey900'} />
      </Box>
      <BaseText size="size14" color="white" maxFontSizeMultiplier={2}>
        {title}
      </BaseText>
    </PressArea>
  )
}
