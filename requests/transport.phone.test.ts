import { NativeModules } from 'react-native';
import { sendByXhr } from './transport';

for (const name of ['FormData', 'XMLHttpRequest']) {
  Object.assign(globalThis, { [name]: jest.requireActual(`react-native/Libraries/Network/${name}`).default });
}

test.each([
  ['Attestation assurance été.pdf', 'Attestation assurance été.pdf'],
  ['100 %22.pdf', '100 %22.pdf'],
  ['a"\r\nContent-Type: b\\', 'a%22%0D%0AContent-Type: b%5C'],
])('the document %j is sent as "%s"', (name, sentAs) => {
  const body = new FormData();
  body.append('attachment', { uri: 'file:///a.pdf', type: 'application/pdf', name } as unknown as Blob);
  void sendByXhr({ method: 'POST', url: 'https://kavoro.test', headers: {}, body, timeout: 0 });
  const request = JSON.stringify(NativeModules.Networking.sendRequest.mock.lastCall);
  expect(request).toContain(JSON.stringify(`form-data; name="attachment"; filename="${sentAs}"`));
});
