import { CodeGenerator, withMainApplication, type ConfigPlugin } from 'expo/config-plugins'

const code = `    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      // A line can die without a word while the phone is put away. All requests would go on by it and wait in vain, for
      // minutes, where nobody asks whether the other end is still there.
      client.pingInterval(10, java.util.concurrent.TimeUnit.SECONDS)
      // When the line breaks before the reply, the system sends a request again by itself: a second guest or service request
      // would be made, and the exchange of a token refused. The app looks at what has become of the first one.
      client.addInterceptor { chain ->
        val request = chain.request()
        val body = request.body
        if (body == null || request.method != "POST") chain.proceed(request)
        else chain.proceed(request.newBuilder().post(object : okhttp3.RequestBody() {
          override fun contentType() = body.contentType()
          override fun contentLength() = body.contentLength()
          override fun isOneShot() = true
          override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
        }).build())
      }
    }`

/** Has Android notice a dead line and send each POST once, as iPhones do. What can't even be sent still goes by another way. */
const androidRequests: ConfigPlugin = (config) =>
  withMainApplication(config, ({ modResults, ...rest }) => {
    const place = { anchor: /super\.onCreate\(\)/, offset: 1, comment: '//' }
    const { contents } = CodeGenerator.mergeContents({
      tag: 'requests',
      src: modResults.contents,
      newSrc: code,
      ...place,
    })
    return { ...rest, modResults: { ...modResults, contents } }
  })

export default androidRequests
