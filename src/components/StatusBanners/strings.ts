import { localise } from '../../utils/localeStrings'

export const english = {
  future_maintenance_message:
    'We will be performing planned maintenance on {0} from {1} to {2}. During this time, some app functionality might be unavailable. You will still be able to control your smart devices manually. We apologize for any inconvenience this may cause.',
  current_maintenance_message:
    'We’re performing planned maintenance until {0} at {1}. We apologize for the inconvenience this may cause. In the meantime, you can still control your smart devices manually.',
  server_outage_message:
    'We’re experiencing outages that may impact app functionality. We understand this can be frustrating and are working to resolve the issue as soon as possible. In the meantime, you can still control your smart devices manually.',
}

export const spanish: Record<keyof typeof english, string> = {
  future_maintenance_message:
    'Realizaremos un mantenimiento planificado el {0} de {1} a {2}. Durante este tiempo, es posible que algunas funciones de la aplicación no estén disponibles. Podrás seguir controlando tus dispositivos inteligentes de forma manual. Disculpa los inconvenientes que esto pueda causar.',
  current_maintenance_message:
    'Estamos realizando un mantenimiento planificado hasta el {0} a las {1}. Disculpa los inconvenientes que esto pueda causar. Mientras tanto, puedes seguir controlando tus dispositivos inteligentes de forma manual.',
  server_outage_message:
    'Estamos experimentando interrupciones que pueden afectar el funcionamiento de la aplicación. Entendemos que esto puede ser frustrante y trabajamos para resolver el problema lo antes posible. Mientras tanto, puedes seguir controlando tus dispositivos inteligentes de forma manual.',
}

export const localeStrings = localise(english, spanish)
