import { useState } from 'react'
import type { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import { useMedicalAdminsQuery } from '@/api-sdk/clinic/professionals'
import { KivoFrApps, listedSoFar } from '@/api-sdk/core'
import { Button, ServiceButton, TextButton, type ButtonProps } from '@/design-system'
import { portraitUri } from '@/shared/clinic/portraitUri'
import { FloatingChatButton } from './FloatingChatButton'
import { useTrackButton } from './useTrackButton'

export interface MedicalAdminCTAProps extends Pick<ButtonProps, 'variant' | 'size'> {
  type: 'serviceButton' | 'link' | 'button' | 'floatingButton'
  title: string
  /** Of a service button. */
  subtitle?: string
}

interface Props extends MedicalAdminCTAProps {
  medicalSpecialty: MedicalAdminSpecialty
  openConversation(): void
}

/** The way to a health professional of ours who answers in writing. */
export function TalkToMedicalAdminCTA(props: Props) {
  const { type, title, subtitle, medicalSpecialty, openConversation, ...look } = props
  const trackPress = useTrackButton({ name: `talk_to_${medicalSpecialty}`, context: type })

  function open() {
    trackPress()
    openConversation()
  }
  if (type === 'serviceButton')
    return <WithPortrait {...{ title, subtitle, medicalSpecialty }} onPress={open} />
  if (type === 'link') return <TextButton onPress={open}>{title}</TextButton>
  if (type === 'floatingButton') return <FloatingChatButton title={title} onPress={open} />
  return (
    <Button {...look} onPress={open}>
      {title}
    </Button>
  )
}

type PortraitProps = Pick<Props, 'title' | 'subtitle' | 'medicalSpecialty'> & { onPress(): void }

/** It shows the face of one who may answer. */
function WithPortrait({ medicalSpecialty, ...button }: PortraitProps) {
  // Drawn once, so that the face stays while the page is open.
  const [draw] = useState(Math.random)
  const team = useMedicalAdminsQuery({ app: KivoFrApps.KivoInsurance, includeOnLeave: true })
  const colleagues = listedSoFar(team.data).filter((one) => one.medicalSpecialty === medicalSpecialty)
  const imageURL = portraitUri(colleagues[Math.floor(draw * colleagues.length)])
  return imageURL ? (
    <ServiceButton {...button} avatar={{ imageURL }} />
  ) : (
    <ServiceButton {...button} icon="MedicalChat" iconGradient="orange-to-purple" />
  )
}
