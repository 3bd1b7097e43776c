export * from './Card'
export * from './DocumentUpload'
