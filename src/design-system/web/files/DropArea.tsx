import { useId } from 'react'
import { useDropzone, type DropzoneOptions } from 'react-dropzone'
import { DropSign, type DropSignProps } from './DropSign'

interface DropAreaProps extends Pick<DropSignProps, 'disabled' | 'label' | 'or' | 'buttonLabel'> {
  allowMultipleFiles: boolean
  options?: DropzoneOptions
  onFiles: (accepted: File[]) => void
}

export function DropArea({ allowMultipleFiles, options, onFiles, ...sign }: DropAreaProps) {
  const inputId = useId()
  const labelId = `label${inputId}`
  const { getRootProps, getInputProps, isDragActive, open } = useDropzone({
    ...options,
    disabled: sign.disabled,
    noClick: true,
    onDrop(accepted, refused, event) {
      onFiles(accepted)
      options?.onDrop?.(accepted, refused, event)
    },
  })
  return (
    <div {...getRootProps({ id: labelId, tabIndex: -1 })}>
      <input
        {...getInputProps({
          id: inputId,
          disabled: sign.disabled,
          'aria-labelledby': labelId,
          // A drop of several on a field for one is no mistake, but the dialog needn't offer it.
          ...(!allowMultipleFiles && { multiple: false }),
        })}
      />
      <DropSign {...sign} isDragging={isDragActive} onChoose={open} />
    </div>
  )
}
