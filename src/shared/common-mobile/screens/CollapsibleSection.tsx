import type { ReactNode } from 'react'
import { BaseText, Collapsible, Icon } from '@/design-system'

export function CollapsibleSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Collapsible sx={{ borderRadius: '$px12', backgroundColor: '$grey50' }}>
      {/* The padding lies inside the trigger, to make it large enough for a finger. */}
      <Collapsible.Trigger
        sx={{ flexDirection: 'row', gap: '$px8', paddingHorizontal: '$px16', paddingVertical: '$px12' }}
      >
        {({ open }) => (
          <>
            <BaseText weight="medium" sx={{ flex: 1 }}>
              {title}
            </BaseText>
            <Icon
              visual={open ? 'ArrowDropup' : 'ArrowDropdown'}
              size={16}
              color="$grey600"
              sx={{ marginTop: '$px4' }}
            />
          </>
        )}
      </Collapsible.Trigger>
      <Collapsible.Content sx={{ gap: '$px8', paddingHorizontal: '$px16', paddingVertical: '$px12' }}>
        {children}
      </Collapsible.Content>
    </Collapsible>
  )
}
