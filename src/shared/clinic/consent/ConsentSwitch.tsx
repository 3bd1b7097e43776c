import { ListItem } from '@/design-system'
import type { HealthService } from './ConsentRecord'

const icons = { prevention: 'Lifebuoy', clinic: 'MedicalChat' } as const

interface Props {
  service: HealthService
  title: string
  subtitle: string
  value: boolean
  onChange(value: boolean): void
}

export function ConsentSwitch({ service, title, subtitle, value, onChange }: Props) {
  return (
    <ListItem
      title={title}
      subtitle={subtitle}
      decorProps={{ type: 'icon', visual: icons[service], size: 'size32' }}
      optionProps={{ type: 'switch', value, onChange }}
    />
  )
}
