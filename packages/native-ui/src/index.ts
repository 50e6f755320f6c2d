export * from '@habitra/shared-ui'
