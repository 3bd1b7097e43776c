import { createContext, use, type ReactNode } from 'react'
import { VStack } from '../box/stacks'
import { useIsCondensed } from '../theme/useIsCondensed'
import { InputErrorNext, InputHelpTextNext, InputLabelNext } from './inputTexts'
import { useFieldTexts, type NextFieldProps } from './useFieldTexts'

const InputWrapperContext = createContext<Partial<ReturnType<typeof useFieldTexts>['ties']>>({})

/** The id, name and description of the control inside a wrapper, as props to spread onto it. */
export const useInputWrapperNextContext = () => use(InputWrapperContext)

/** A label, the control in a frame that turns red and holds the error, and a help text. */
export function InputWrapperNext({ children, ...field }: NextFieldProps & { children: ReactNode }) {
  const { label, helpText, error, required } = field
  const { labelId, errorId, helpId, ties } = useFieldTexts(field)
  const isCondensed = useIsCondensed()
  return (
    <VStack gap="$px4">
      {labelId && (
        <InputLabelNext id={labelId} htmlFor={ties.id} required={required}>
          {label}
        </InputLabelNext>
      )}
      <VStack gap="$px8">
        <VStack
          gap={isCondensed ? '$px4' : 0}
          sx={{
            margin: -4,
            padding: '$px4',
            borderRadius: isCondensed ? 16 : 20,
            backgroundColor: error ? '$red100' : undefined,
          }}
        >
          <InputWrapperContext value={ties}>{children}</InputWrapperContext>
          {errorId && (
            <InputErrorNext
              id={errorId}
              sx={{ marginTop: '$px6', paddingHorizontal: isCondensed ? '$px12' : '$px16' }}
            >
              {error}
            </InputErrorNext>
          )}
        </VStack>
        {helpId && <InputHelpTextNext id={helpId}>{helpText}</InputHelpTextNext>}
      </VStack>
    </VStack>
  )
}
