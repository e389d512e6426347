package co.tavu.modules

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.IOException
import java.util.concurrent.TimeUnit
import okhttp3.Dispatcher
import okhttp3.Interceptor
import okhttp3.Protocol
import okhttp3.RequestBody
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException
import okio.BufferedSink

/** Long enough for the response to a ping on a slow connection that is busy with downloads. */
private const val PING_INTERVAL_S = 20L

/**
 * Enough for all requests of the home screen. With OkHttp's default of five, they would wait for each other,
 * and a payment for them. With more, the first images of a list would appear later on slow connections.
 */
private const val MAX_REQUESTS_PER_HOST = 16

private const val ERROR_DELAY_MS = 100L

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun isOneShot() = true

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

/**
 * Makes sure that the back end processes each POST and PUT request only once. By default, OkHttp silently repeats
 * a request if its connection breaks before the response arrives, so the back end could receive a payment twice.
 */
private val sendOnce = Interceptor { chain ->
  val original = chain.request()
  val body = original.body?.let(::OneShotBody)
  val request = original.newBuilder().method(original.method, body).build()
  try {
    chain.proceed(request)
  } catch (error: StreamResetException) {
    // An HTTP/2 server that closes an idle connection refuses requests that arrive too late. It hasn't
    // processed them.
    if (error.errorCode != ErrorCode.REFUSED_STREAM) throw error
    chain.proceed(request)
  }
}

/**
 * Uses each HTTP/1.1 connection only once. Otherwise, a server could close an idle connection just before the
 * next request, which then fails because of `sendOnce`. HTTP/2 announces closed connections.
 */
private val closeAfterUse = Interceptor { chain ->
  val request = chain.request().newBuilder()
  if (chain.connection()?.protocol() == Protocol.HTTP_1_1) {
    request.header("Connection", "close")
  }
  chain.proceed(request.build())
}

/**
 * Delays errors. If the phone is offline, a request can fail before Expo's `fetch` has marked it as started.
 * `fetch` ignores such an error, so the user would wait for the timeout.
 */
private val delayErrors = Interceptor { chain ->
  try {
    chain.proceed(chain.request())
  } catch (error: IOException) {
    // Images that the user has scrolled past must not hold up the next ones.
    if (!chain.call().isCanceled()) Thread.sleep(ERROR_DELAY_MS)
    throw error
  }
}

private fun createClient() =
  OkHttpClientProvider.createClientBuilder()
    .addInterceptor(delayErrors)
    .addInterceptor(sendOnce)
    .addNetworkInterceptor(closeAfterUse)
    .dispatcher(Dispatcher().apply { maxRequestsPerHost = MAX_REQUESTS_PER_HOST })
    // Detects dead connections, for example after a tunnel. Otherwise, each retry would wait on the same one.
    .pingInterval(PING_INTERVAL_S, TimeUnit.SECONDS)
    .build()

/** Configures the HTTP client that sends the app's requests. */
class HttpClientPackage : Package {
  override fun createApplicationLifecycleListeners(
    context: Context
  ): List<ApplicationLifecycleListener> =
    listOf(
      object : ApplicationLifecycleListener {
        override fun onCreate(application: Application) {
          OkHttpClientProvider.setOkHttpClientFactory(OkHttpClientFactory { createClient() })
        }
      }
    )
}
