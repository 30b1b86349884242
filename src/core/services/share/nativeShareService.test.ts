import { NativeShareService } from './nativeShareService';

const open = jest.fn();
const recordError = jest.fn();
const service = new NativeShareService({ recordError }, { open });

test('a closed sheet is no failure; a failure is recorded and passed on', async () => {
  open.mockResolvedValueOnce(false);
  expect(await service.sharePdfData({ rawData: '', title: 'Ticket' })).toBe(false);
  expect(open).toHaveBeenCalledWith({
    address: 'data:application/pdf;base64,',
    title: 'Ticket',
    mediaType: 'application/pdf',
  });
  expect(recordError).not.toHaveBeenCalled();

  const error = new Error('no sheet');
  open.mockRejectedValueOnce(error);
  await expect(service.shareFile('file:///logs.json', 'Logs', 'application/json')).rejects.toBe(error);
  expect(recordError).toHaveBeenCalledWith(error, 'NativeShareService.shareFile');
});
